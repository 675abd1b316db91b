import { toDay, type Day, type DayLike } from '@/core/day'
import type { Capture } from '@/platform/identityCheck'

import { photographDocument } from './camera'
import { birthdayOn, extractedFrom, genderOn, type Gender } from './reading'
import { beginScan } from './session'

/** An identity card, photographed and read. What it doesn't tell is empty. */
export interface Card {
  front: Capture
  back: Capture
  nationalId: string
  fullName: string
  dateOfBirth: Day
  gender: Gender | ''
  dateOfIssue: Day
}

/** Photographs both sides of somebody's identity card. Nothing when they give up. */
export async function scanCard(purpose: string): Promise<Card | undefined> {
  if (!(await beginScan(purpose))) return undefined
  const front = await photographDocument('nationalId', 'front')
  const back = front && (await photographDocument('nationalId', 'back'))
  if (!back) return undefined
  const told = extractedFrom(front.reading)
  return {
    front,
    back,
    nationalId: told?.idNumber?.value ?? '',
    fullName: told?.name?.value ?? '',
    dateOfBirth: birthdayOn(front.reading),
    gender: genderOn(front.reading) ?? '',
    dateOfIssue: toDay(extractedFrom(back.reading)?.doi?.value),
  }
}

interface Person {
  name?: string
  dateOfBirth?: DayLike
}

/** A new card of the same person has another number, but the same name and birthday. */
export const isSamePerson = (one: Person, other: Person) =>
  (one.name ?? '').toUpperCase() === (other.name ?? '').toUpperCase() &&
  toDay(one.dateOfBirth) === toDay(other.dateOfBirth)
