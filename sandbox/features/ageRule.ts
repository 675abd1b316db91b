import { offers } from '../data/catalogue/plans.ts'
import { plain, refuse, type Routes, texts } from '../feature.ts'
import { ageOn, quote } from '../gateway/quotes.ts'
import { requireGateway } from '../sessions.ts'

const DAY = 86_400_000

const routes: Routes = {
  /** Whether somebody is of the age that a product asks for. */
  'POST /dirizive/1.0/v1/triggerRuleEvent': (request, state) => {
    requireGateway(request)
    const { CarrierProductId, DateOfBirth } = texts(request, 'CarrierProductId', 'DateOfBirth')
    const offer = offers.find(({ product }) => product.id === CarrierProductId)
    if (!offer) throw refuse(404, 'PRODUCT_NOT_FOUND(404007)')

    const years = ageOn(new Date(state.now()), DateOfBirth)
    const days = Math.floor((state.now() - Date.parse(DateOfBirth)) / DAY)
    return plain({
      code: quote(offer, { DOB: DateOfBirth }, state.now()) ? '0' : '1',
      validationmessage: `Insured age-${years > 0 ? `${years} Years` : `${days} Days`}`,
    })
  },
}

export default routes
