export { getJourneyStageByStageNumber, JOURNEY_STAGE_LIST, JourneyStageEnum } from './stages'
