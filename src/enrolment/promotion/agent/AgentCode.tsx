/*
 * Lets the customer enter an agent's or a friend's code, and shows it as accepted once it is found
 * valid. The form's value tells which code is held, the shared advice state what is known of it;
 * typing, applying and removing go through ./advice, which updates both.
 */
import { useEffect } from 'react'

import { InputWithAction, Revealed, Stack, Text } from '@/components'
import { useRootSelector } from '@/core/state'
import type { OwnInputProps } from '@/forms'
import { I18n, useLanguage } from '@/i18n'

import { friendBehind, isReferralCode } from '../reward'
import { promotion } from '../state'
import { AcceptedCode } from './AcceptedCode'
import { enterAgent, recallAgent, removeAgent, removeSupervisor, typeAgent } from './advice'

/**
 * Gives an empty string until the friend of exactly this code is known.
 */
function useFriendName(code: string) {
  const friend = useRootSelector(promotion.field('friend'))
  const isReferral = isReferralCode(code)
  useEffect(() => {
    if (isReferral) void friendBehind(code)
  }, [isReferral, code])
  return friend?.referral === code ? friend.name : ''
}

/** Who advised the customer: an agent, or a friend, whose codes look different. */
export function AgentCode({ label, value, error, isOptional, isReadOnly }: OwnInputProps<string>) {
  useLanguage()
  const held = value || ''
  const { valid, typed, name, isRemovable, message, reminders, supervisor } = useRootSelector(
    promotion.field('advice'),
  )
  const friendName = useFriendName(held)
  // Checks a code that came with the application, once on mounting.
  useEffect(() => void recallAgent(), [])

  // A held code that isn't the one judged valid brings the field back.
  if (!held || valid !== held) {
    // A cleared field stays empty, since only undefined falls back to the held code. Leaving the
    // field and pressing the button may both call enterAgent, which shares one running lookup.
    return (
      <Revealed news={reminders}>
        <InputWithAction
          {...{ label, isOptional, isReadOnly }}
          kind="code"
          hint={I18n.enterReferralCodeInput}
          value={typed ?? held}
          onChange={typeAgent}
          onEndEditing={() => void enterAgent()}
          error={message || error}
          action={I18n.apply}
          isReady={!isReadOnly}
          onAction={() => void enterAgent()}
        />
      </Revealed>
    )
  }
  const isFriend = isReferralCode(held)
  // While a supervisor is shown the agent's code can't be removed. The arrow around removeAgent
  // keeps anything the press passes from being taken as its message.
  return (
    <Stack>
      {label ? <Text look="label">{label}</Text> : null}
      <AcceptedCode
        code={held}
        name={isFriend ? undefined : name}
        note={
          isFriend
            ? `${I18n.referralCodeActiveSuccessful1}${I18n.referralCodeActiveSuccessful2}${friendName}`
            : I18n.agentCodeActiveSuccessful
        }
        removal={isFriend ? I18n.removeReferralCode : I18n.removeAgentCode}
        onRemove={isRemovable && !isReadOnly && !supervisor ? () => removeAgent() : undefined}
      />
      {supervisor && (
        <>
          <Text look="label">{I18n.agentsSupervisorCode}</Text>
          <AcceptedCode
            {...supervisor}
            removal={I18n.removeAgentSupervisorCode}
            onRemove={removeSupervisor}
          />
        </>
      )}
    </Stack>
  )
}
