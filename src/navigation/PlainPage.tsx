import { useRoute } from '@react-navigation/native'
import { Text, View } from 'react-native'

export function PlainPage() {
  const { name } = useRoute()
  return (
    <View>
      <Text>{name}</Text>
    </View>
  )
}
