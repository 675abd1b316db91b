/*
 * Gathers named render functions into one table and draws them one after another, each below its
 * name as a section title. The order on the page is the order of the keys, with the spread groups
 * standing where they are spread. Each entry is rendered as a component, so it may use hooks and
 * keep state of its own.
 */
import { Fragment, type ReactNode } from 'react'

import { emptyPolicyImg } from '@/assets/image/policy'

import { Card } from '../Card'
import { Flow } from '../Flow'
import { Message } from '../NoticePage'
import { Screen } from '../Screen'
import { SectionTitle } from '../SectionTitle'
import { Skeleton } from '../Skeleton'
import { StateLabel } from '../StateLabel'
import { Text } from '../Text'
import { textLooks, type TextLook } from '../textLooks'
import { buttons } from './pieces/buttons'
import { fields } from './pieces/fields'
import { headers } from './pieces/headers'
import { layers } from './pieces/layers'
import { Closer, Slides } from './pieces/slides'
import { nothing } from './samples'

/**
 * A key serves as section title and as React key at once. A name repeated in a later group would
 * replace the earlier piece in its old place instead of adding a second one.
 */
const pieces: Record<string, () => ReactNode> = {
  Texts: () => (
    <Card>
      {(Object.keys(textLooks) as TextLook[]).map((look) => (
        <Text key={look} look={look}>
          {look} Ấm Ứng Đỗ Nghĩa
        </Text>
      ))}
    </Card>
  ),
  States: () => (
    <Card>
      <Flow>
        <StateLabel state="done" title="Completed" />
        <StateLabel state="waiting" title="In Progress" />
        <StateLabel state="refused" title="Rejected" />
        <StateLabel state="over" title="Expired" />
      </Flow>
    </Card>
  ),
  ...headers,
  ...buttons,
  ...fields,
  Slides,
  Zoomable: Closer,
  Loading: () => <Skeleton />,
  Empty: () => (
    <Card>
      <Message
        picture={emptyPolicyImg}
        title="You don’t have any policy yet."
        text="Let us protect your loved one in a snap!"
        answers={[{ title: 'Get Protection Now', onPress: nothing }]}
      />
    </Card>
  ),
  ...layers,
}

/** The pieces of the kit in their states. */
export const Pieces = () => (
  <Screen>
    {Object.entries(pieces).map(([name, Piece]) => (
      <Fragment key={name}>
        <SectionTitle title={name} />
        <Piece />
      </Fragment>
    ))}
  </Screen>
)
