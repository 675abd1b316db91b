import { useEffect, useEffectEvent, useState } from 'react'
import type { ImageURISource } from 'react-native'

interface Fetched {
  address: Promise<string | undefined>
  users: number
}

/** By the address that a picture came from. */
const fetched = new Map<string, Fetched>()

async function fetchPicture(uri: string, headers: Record<string, string>): Promise<string | undefined> {
  try {
    const answer = await fetch(uri, { headers })
    return answer.ok ? URL.createObjectURL(await answer.blob()) : undefined
  } catch {
    await new Promise((resolve) => addEventListener('online', resolve, { once: true }))
    return fetchPicture(uri, headers)
  }
}

/** Fetches a picture once for all who show it; the last one to leave frees it. */
function take(uri: string, headers: Record<string, string>, show: (address?: string) => void) {
  const picture = fetched.get(uri) ?? { address: fetchPicture(uri, headers), users: 0 }
  fetched.set(uri, picture)
  picture.users += 1
  let isLeft = false
  const forget = () => fetched.get(uri) === picture && fetched.delete(uri)
  void picture.address.then((address) => {
    // Whoever tries again fetches it anew.
    if (!address) forget()
    if (!isLeft) show(address)
  })
  return () => {
    isLeft = true
    picture.users -= 1
    if (picture.users) return
    forget()
    void picture.address.then((address) => address && URL.revokeObjectURL(address))
  }
}

/** Where a picture can be shown from. A browser sends no headers for one, so those that need them are fetched first. */
export function usePictureAddress({ uri, headers }: ImageURISource, onFailed?: () => void) {
  const [address, setAddress] = useState<string>()
  const show = useEffectEvent((fetchedTo?: string) => {
    setAddress(fetchedTo)
    if (!fetchedTo) onFailed?.()
  })
  useEffect(() => (uri && headers ? take(uri, headers, (to) => show(to)) : undefined), [uri, headers])
  return headers ? address : uri
}
