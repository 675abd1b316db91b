/** What the plan is priced for. */
export const AnswersGiven = () => null
