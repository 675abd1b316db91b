/*
 * Shows the photo fields of a form group. While none of them has an answer, a single button opens
 * the guided round; after that each photo gets a tile of its own. Retaking from a tile asks for
 * one new photo and sends it at once, without the round.
 */
import { Card, Flow, Stack, UploadIDImageButton } from '@/components'
import { getIconOfPhoto } from '@/cars'
import { labelText } from '@/core/label'
import { askUser } from '@/core/questions'
import { isEmpty, useFormValue } from '@/forms'
import { useLanguage } from '@/i18n'
import type { SectionProps } from '@/sections'

import { photoIds, placeOfPhoto, sendOnePhoto, takenBefore } from './photos'
import { PhotoTile } from './PhotoTile'

async function retake(place: number, photo: string) {
  const path = await askUser('PopupRetakePhotoPDCar', { place, photo })
  // Without a path in the answer nothing is sent, and the present photo stays.
  if (path) await sendOnePhoto({ place, path })
}

/** The photos by which the insurer appraises a car; at first the way to take them. */
export default function PhotoSection({ group: { headline, fields } }: SectionProps) {
  useLanguage()
  // Fields of the group that are not among photoIds get no tile. An entry without params has no
  // status, which is passed to getIconOfPhoto as undefined.
  const photos = useFormValue(({ get, entry }) =>
    fields
      .filter(({ id }) => photoIds.includes(id))
      .map(({ id }) => ({ id, photo: get(id), status: entry(id)?.params as { status?: string } | null })),
  )
  // The button waits for takenBefore, so the round opens with the photos that are still on the
  // phone. A group without photo fields shows the button too, because every is true for an empty
  // list.
  return (
    <Stack isFirst>
      <Card isForm>
        {photos.every(({ photo }) => isEmpty(photo)) ? (
          <UploadIDImageButton
            titleDesc={labelText(headline.params)}
            onPress={async () => void askUser('TakePhotoPDCarScreen', { photos: await takenBefore() })}
          />
        ) : (
          <Flow isClose>
            {photos.map(({ id, photo, status }) => (
              <PhotoTile
                key={id}
                place={placeOfPhoto(id)}
                photo={photo}
                icon={getIconOfPhoto(status?.status)}
                onRetake={() => void retake(placeOfPhoto(id), photo)}
              />
            ))}
          </Flow>
        )}
      </Card>
    </Stack>
  )
}
