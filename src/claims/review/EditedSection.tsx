/*
 * Frames a part of the review with a title and an edit link. Pressing the link passes the
 * headline's editScreenPrefix to moveClaim, or an empty text if it has none, and doesn't wait for
 * the result.
 */
import type { ReactNode } from 'react'

import { Card, Link, SectionTitle } from '@/components'
import { labelText } from '@/core/label'
import { I18n, useLanguage } from '@/i18n'
import type { SectionProps } from '@/sections'

import { moveClaim } from '../journey/service'

interface EditedSectionProps extends Pick<SectionProps['group'], 'headline'> {
  children: ReactNode
}

/** A part of the review, with the way back to the step where it was entered. */
export function EditedSection({ headline: { params }, children }: EditedSectionProps) {
  useLanguage()
  // Also goes into the name of the link, which tells the edit links of different sections apart.
  const title = labelText(params)
  return (
    <>
      <SectionTitle
        title={title}
        end={
          <Link
            isSmall
            sign="edit"
            title={I18n.edit}
            name={`${I18n.edit}: ${title}`}
            onPress={() => void moveClaim(params?.editScreenPrefix ?? '')}
          />
        }
      />
      <Card isList>{children}</Card>
    </>
  )
}
