/*
 * Collects samples of controls that are pressed or chosen from, keyed by the title each section
 * gets once the table is spread into a larger one. Fixed samples show one state and pass nothing
 * as their handler. Controls whose value should follow the press stand inside Held, which feeds
 * value and onChange back to them through the spread field.
 */
import { ctplCommercial, ctplNonCommercial } from '@/assets/image/vehicle'
import { docIconImg } from '@/assets/image/icon'
import { fbIconImg, ggIconImg } from '@/assets/image/social'

import { Button } from '../../Button'
import { CircleBackButton, HandleDocsButton, HighlightSquareRoundButton, SocialButton } from '../../buttons'
import { Card } from '../../Card'
import { FoldedCard } from '../../cards'
import { Chip } from '../../Chip'
import { CheckItemButton, ChoiceTiles, Consent, GenderGroup } from '../../choices'
import { Columns } from '../../Columns'
import { Flow } from '../../Flow'
import { HoldButton } from '../../HoldButton'
import { Link } from '../../Link'
import { DataRow } from '../../rows'
import { Stack } from '../../Stack'
import { TextLink } from '../../TextLink'
import { Held } from '../Held'
import { nothing } from '../samples'

/** What is pressed and chosen. */
export const buttons = {
  // The disabled Continue has no handler. The 2s of HoldButton stand only in its title: no
  // duration is passed, so changing the words here doesn't change how long it must be held.
  Buttons: () => (
    <Card isForm>
      <Stack>
        <Button title="Continue" onPress={nothing} />
        <Button title="Continue" disabled />
        <Columns>
          <Button look="second" title="Cancel" onPress={nothing} />
          <Button look="plain" title="Skip" onPress={nothing} />
        </Columns>
        <Columns>
          <Button look="small" title="Continue" onPress={nothing} />
          <Button look="smallSecond" title="Add" onPress={nothing} />
          <Button look="discard" sign="bin" title="Discard" onPress={nothing} />
        </Columns>
        <Columns>
          <HighlightSquareRoundButton title="Male" isSelected onPress={nothing} />
          <HighlightSquareRoundButton title="Female" onPress={nothing} />
        </Columns>
        <HandleDocsButton icon={docIconImg} title="Download Policy" subTitle="PDF, 1.2 MB" action={nothing} />
        <Columns>
          <SocialButton isTile title="Continue with Google" imgSource={ggIconImg} onPress={nothing} />
          <SocialButton isTile title="Continue with Facebook" imgSource={fbIconImg} onPress={nothing} />
        </Columns>
        <Flow>
          <CircleBackButton isOnPaper onPress={nothing} />
          <CircleBackButton onPress={nothing} />
        </Flow>
      </Stack>
      <HoldButton title="Hold button for 2s to submit" onHeld={nothing} />
      <Link title="Forgot mPin →" onPress={nothing} />
    </Card>
  ),
  // titles carries both wordings, more and less, because no open flag is passed from here: the
  // card has to know when to show which.
  Folded: () => (
    <FoldedCard titles={{ more: 'Show all', less: 'Hide' }}>
      <DataRow label="First" value="1" />
      <DataRow label="Second" value="2" />
    </FoldedCard>
  ),
  // The first GenderGroup starts at F and can change, as Held stores what it reports; the second
  // keeps F, being read-only with an idle handler. For ChoiceTiles the first value has to be one
  // of the option ids: K starts on Non-commercial. Renaming that id means changing first as well.
  Choices: () => (
    <Card isForm>
      <Held first="F">{(field) => <GenderGroup {...field} />}</Held>
      <GenderGroup value="F" onChange={nothing} isReadOnly />
      <Held first="K">
        {(field) => (
          <ChoiceTiles
            {...field}
            label="Purpose"
            options={[
              { id: 'K', name: 'Non-commercial', picture: ctplNonCommercial },
              { id: 'C', name: 'Commercial', picture: ctplCommercial },
            ]}
          />
        )}
      </Held>
      <CheckItemButton info={{ title: 'Fire', titleVn: 'Cháy nổ', isSelected: true }} />
      <CheckItemButton info={{ title: 'Flood', titleVn: 'Ngập lụt' }} />
      <Consent name="I agree to the Terms & Conditions" isAccepted onChange={nothing}>
        I agree to the{' '}
        <TextLink onPress={nothing}>Terms & Conditions and Policy on Personal Data Protection</TextLink>
      </Consent>
      <Flow>
        <Chip title="Filter" sign="filter" onPress={nothing} />
        <Chip title="Promotion" isSelected onPress={nothing} />
        <Chip title="Premium" endSign="sort" onPress={nothing} />
      </Flow>
    </Card>
  ),
}
