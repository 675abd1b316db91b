/*
 * Rules for the days of accident, admission and discharge. Each day is judged together with the
 * other two, and the discharge also depends on the treatment: it is hidden, required or emptied
 * according to whether the patient stayed in hospital. While no treatment is chosen, that question
 * stays open and the backend's own settings hold.
 */
import { today, type Day } from '@/core/day'
import type { FieldTable, Surroundings } from '@/forms'
import { I18n, type TextKey } from '@/i18n'

const ACCIDENT = 'question_AccidentDate'
const ADMISSION = 'question_HospitalizedDate'
const DISCHARGE = 'question_HospitalDischargeDate'

interface Stay {
  accident?: Day
  admission?: Day
  discharge?: Day
}

/** What is wrong with the days of an accident and of the treatment after it. */
function faultsOfStay({ accident = '', admission = '', discharge = '' }: Stay) {
  // Days are compared as they are, so they must sort in the order of time. An unset day is '' and
  // sorts before all others, so it is never ahead.
  const isAhead = (day: Day) => day > today()
  // Without an accident, as in an illness, no admission is too early.
  const isTooEarly = !!admission && admission < accident
  const faults: Record<keyof Stay, TextKey | undefined> = {
    accident: isAhead(accident) ? 'dateIsFuture' : undefined,
    admission: isAhead(admission) || isTooEarly ? 'dateIsFuture' : undefined,
    discharge: isAhead(discharge) ? 'dateIsFuture' : undefined,
  }
  // A wrong admission is put right first.
  if (discharge && discharge < admission && !faults.admission) faults.discharge ??= 'dateNotConsisten'
  // Admission on the 10th and discharge on the 8th puts the fault on the discharge, unless the
  // admission has one itself.
  return faults
}

const dayOf = (of: keyof Stay) =>
  ({
    kind: 'day',
    hint: 'selectDate',
    action: 'COMPLETED',
    // Leaves the value it is given aside and reads all three days from the form, since a change of
    // one can put another right or wrong.
    check(_: Day, { get }: Surroundings) {
      const stay = { accident: get(ACCIDENT), admission: get(ADMISSION), discharge: get(DISCHARGE) }
      const fault = faultsOfStay(stay)[of]
      return fault && I18n[fault]
    },
  }) as const

const OUTPATIENT = ['outpatientTreatment', 'outpatientMaternity']

/** Whoever wasn't kept in hospital wasn't discharged; nothing is known before the treatment is. */
function wasInHospital({ get }: Pick<Surroundings, 'get'>) {
  const treatment = get('question_TreatmentType')
  // Three answers: true, false, and undefined while no treatment is chosen. Those who use it must
  // keep the last two apart.
  return treatment ? !OUTPATIENT.includes(treatment) : undefined
}

/** What follows from a treatment. */
export const dischargeAfter = (treatment: string) =>
  OUTPATIENT.includes(treatment) ? { [DISCHARGE]: null } : {}

export const days: FieldTable = {
  [ACCIDENT]: dayOf('accident'),
  [ADMISSION]: dayOf('admission'),
  [DISCHARGE]: {
    ...dayOf('discharge'),
    // Compared with false, so the field stays visible while the treatment is unknown.
    isHidden: (form) => wasInHospital(form) === false,
    // Only undefined falls back to what the entry says; a false stands.
    isRequired: (form) => wasInHospital(form) ?? !!form.entry()?.required,
    adds(form) {
      const isUsed = wasInHospital(form)
      const params = form.entry()?.params
      if (isUsed === undefined) return {}
      // isUsed goes into the params only where they had one already; other entries keep theirs
      // unchanged.
      return { required: isUsed, ...(params?.isUsed !== undefined && { params: { ...params, isUsed } }) }
    },
  },
}
