import { isEmpty, type Form } from '@/forms'

/** Whether the user has begun to tell of the vehicle, by its certificate or by hand, and will look for that. */
export const isVehicleTold = ({ get, changes }: Pick<Form, 'get' | 'changes'>) =>
  [get('mrcBackLink'), get('mrcPlateNumber'), get('mrcChassisNumber')].some((known) => !isEmpty(known)) ||
  Object.keys(changes()).some((id) => id.startsWith('mrc'))
