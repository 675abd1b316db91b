export {
  formsAbove,
  formsBefore,
  resetPreQuoteAnswers,
  type PreQuoteForm,
  type PreQuoteFormProps,
} from './forms'
