import {
  claimPersonInfoImage,
  personCompletedIcon,
  personNonSelectIcon,
  personSelectIcon,
  womanCompletedIcon,
  womanInfoImage,
  womanNonSelectIcon,
  womanSelectIcon,
} from '@/assets/image/person'

const figures = {
  plate: { woman: womanInfoImage, other: claimPersonInfoImage },
  plain: { woman: womanSelectIcon, other: personSelectIcon },
  off: { woman: womanNonSelectIcon, other: personNonSelectIcon },
  complete: { woman: womanCompletedIcon, other: personCompletedIcon },
}

/** Told as "F" by forms and policies, as "Female" by the profile. */
export const isWoman = (gender: unknown) => String(gender ?? '').startsWith('F')

/** Who somebody is, until there is a photo. */
export const getPersonImage = (gender: unknown, look: keyof typeof figures = 'plate') =>
  figures[look][isWoman(gender) ? 'woman' : 'other']
