/*
 * Shows the device that the account is tied to and lets the user take it off. load puts the
 * backend's answer into device; as long as there is none, Missing takes the place of the card and
 * receives load. Pressing the card runs remove, which asks first and deletes by id. A confirmed
 * removal ends the session, so the device state isn't updated afterwards.
 */
import { useCallback, useState } from 'react'
import { StyleSheet, View } from 'react-native'

import { cellPhoneMinusIcon, orangeCellPhoneIcon } from '@/assets/image/device'
import { AuthenticationService, type UserDevice } from '@/auth'
import { ask, BackEndErrorEnum, handleBackendError, reactToFailure, reasonOf } from '@/backend'
import { Card, Header, Missing, PageTitle, Picture, Screen, SectionTitle, Text } from '@/components'
import { askUser } from '@/core/questions'
import { endSession } from '@/core/session'
import { fmtStringDateTimeToDate } from '@/core/timestamps'
import { I18n, useLanguage } from '@/i18n'
import { Sizes } from '@/theme'

/** An account lives on one phone at a time. Whoever wants it on another one takes it off this one. */
async function remove({ id, name }: UserDevice) {
  // Without consent it stops here, before the backend has been told anything.
  if (!(await askUser('PopupRemoveDevice', { deviceName: name }))) return
  const answer = await ask(() => AuthenticationService.deleteUserDevice(id))
  // An empty record confirms nothing. It may have been removed by an earlier try, whose answer got lost.
  const isRemoved = answer.data && Object.keys(answer.data).length > 0
  // Data of {} has no keys and goes to reactToFailure, unless the reason is DEVICE_NOT_EXIST. Data
  // with at least one key ends the session.
  if (isRemoved || reasonOf(answer) === BackEndErrorEnum.DEVICE_NOT_EXIST) endSession('clear')
  else reactToFailure(answer)
}

export default function DeviceManagementScreen() {
  useLanguage()
  const [device, setDevice] = useState<UserDevice>()
  // The empty dependency list keeps load the same function on every render, so an effect that
  // depends on it doesn't run again just because this screen was drawn anew.
  const load = useCallback(async () => {
    const answer = await ask(AuthenticationService.getUserDevice)
    handleBackendError(answer.error?.error?.errors)
    // An answer without data stores undefined, which keeps Missing on the screen.
    setDevice(answer.data)
  }, [])
  return (
    <Screen header={<Header />}>
      <PageTitle title={I18n.deviceManagement} text={I18n.deviceManagementDesc} />
      <SectionTitle isFirst title={I18n.thisDevice} />
      {device ? (
        <Card onPress={() => void remove(device)} name={`${I18n.removeDevice}: ${device.name}`}>
          <View style={styles.device}>
            <Picture source={orangeCellPhoneIcon} size={36} />
            <View style={styles.words}>
              <Text look="name">{device.name}</Text>
              <Text look="note">{`${I18n.addedOn} ${fmtStringDateTimeToDate(device.addedDate)}`}</Text>
            </View>
            <Picture source={cellPhoneMinusIcon} size={20} />
          </View>
        </Card>
      ) : (
        <Missing load={load} />
      )}
    </Screen>
  )
}

/**
 * The words take all the room between the two icons, which keeps the second icon at the far end of
 * the row.
 */
const styles = StyleSheet.create({
  device: { flexDirection: 'row', alignItems: 'center', gap: Sizes.RegularNext },
  words: { flex: 1 },
})
