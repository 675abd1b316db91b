/*
 * Finds a journey's stage, with its name and progress, by strict comparison of the stage number
 * against a fixed table.
 */
import { findBy } from './lists'

export const JourneyStageEnum = {
  REGISTRATION: 'REGISTRATION',
  IDENTITY: 'IDENTITY',
  UNDERWRITING: 'UNDERWRITING',
  REVIEW: 'REVIEW',
  PAYMENT: 'PAYMENT',
  PAYMENT_WAITING: 'PAYMENT_WAITING',
  EXPIRED: 'EXPIRED',
  CANCELLED: 'CANCELLED',
  COMPLETED: 'COMPLETED',
  VERIFY: 'VERIFY',
} as const

interface JourneyStage {
  name: keyof typeof JourneyStageEnum
  /** Progress; a journey that has ended shows none. */
  percent?: number
  /**
   * Need not be whole: VERIFY has 2.5, which sets it between IDENTITY (2) and UNDERWRITING (3).
   */
  stageNumber: number
}

const JOURNEY_STAGE_LIST: readonly JourneyStage[] = [
  { name: 'REGISTRATION', percent: 20, stageNumber: 1 },
  { name: 'IDENTITY', percent: 40, stageNumber: 2 },
  { name: 'VERIFY', percent: 50, stageNumber: 2.5 },
  { name: 'UNDERWRITING', percent: 60, stageNumber: 3 },
  { name: 'REVIEW', percent: 70, stageNumber: 4 },
  { name: 'PAYMENT', percent: 80, stageNumber: 5 },
  { name: 'PAYMENT_WAITING', percent: 95, stageNumber: 6 },
  { name: 'EXPIRED', stageNumber: 9 },
  { name: 'CANCELLED', stageNumber: 8 },
  { name: 'COMPLETED', stageNumber: 7 },
]

/**
 * A number that no row holds, such as 10, gives undefined, so callers must allow for that.
 */
export const getJourneyStageByStageNumber = (stageNumber: number) =>
  findBy(JOURNEY_STAGE_LIST, 'stageNumber', stageNumber)
