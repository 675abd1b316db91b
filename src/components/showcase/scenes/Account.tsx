import { View } from 'react-native'

import {
  bellImg,
  headphoneImg,
  heartImg,
  mobileAndroidImg,
  passwordImg,
  womanDefaultImg,
  translateImg,
  usersImg,
} from '@/assets/image/account'
import { accountRefundIcon } from '@/assets/image/refund'
import { I18n } from '@/i18n'

import { ClothBand, PhotoPlate } from '../../banners'
import { Button } from '../../Button'
import { Figure } from '../../cards'
import { Columns } from '../../Columns'
import { MenuGroup } from '../../MenuGroup'
import { MenuRow } from '../../MenuRow'
import { Screen } from '../../Screen'
import { Tag } from '../../Tag'
import { Text } from '../../Text'
import { nothing, samples } from '../samples'

/** The user, and everything that can be set. */
export const Account = () => (
  <Screen
    isPaper
    banner={
      <ClothBand isCentred>
        <PhotoPlate photo={womanDefaultImg} share={0.9} name={I18n.profileImage} onPress={nothing} />
        <View>
          <Text look="pageTitle" center>
            {samples().person}
          </Text>
          <Text look="stage" bold coral>
            {`${I18n.profileCompleteness}: 90%`}
          </Text>
        </View>
        <Button look="small" sign="edit" title={I18n.updateYourInformation} onPress={nothing} />
        <Columns isParted>
          <Figure isCentred label={I18n.myTavId} value="TAV000482913" />
          <Figure isCentred label={I18n.phoneNumber} value="0901234567" />
        </Columns>
      </ClothBand>
    }
    isLaidOver
  >
    <MenuGroup title={I18n.account}>
      <MenuRow icon={mobileAndroidImg} title={I18n.changePhoneNumber} onPress={nothing} />
      <MenuRow icon={passwordImg} title={I18n.signInMethod} onPress={nothing} />
      <MenuRow isLast icon={headphoneImg} title={I18n.helpCenter} onPress={nothing} />
    </MenuGroup>
    <MenuGroup title={I18n.product}>
      <MenuRow icon={heartImg} title={I18n.wishlist} onPress={nothing} />
      <MenuRow icon={usersImg} title={I18n.referralProgramMenu} onPress={nothing} />
      <MenuRow
        isLast
        isMarked
        icon={accountRefundIcon}
        title={I18n.refund}
        end={<Tag look="hint" title={I18n.refundMoreInfo} />}
        onPress={nothing}
      />
    </MenuGroup>
    <MenuGroup title={I18n.system} isLast>
      <MenuRow icon={bellImg} title={I18n.notificationSetting} onPress={nothing} />
      <MenuRow isLast icon={translateImg} title={I18n.language} onPress={nothing} />
    </MenuGroup>
  </Screen>
)
