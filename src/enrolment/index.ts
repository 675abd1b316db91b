export { RegisterFlowService } from './journey/service'
export { application, currentJourney, useJourney } from './journey/state'
export { JourneyStartFromEnum, type JourneyField, type JourneyInfo } from './journey/types'
export { getJourneyStageByStageNumber, JOURNEY_STAGE_LIST, JourneyStageEnum } from './stages'
