/**
 * Builds small Expo web apps in folders of their own below the project root and serves a built app
 * on a free local port, for a benchmark to open in a browser. buildBeside writes an app's files,
 * has them exported and returns the output folder; serve takes such a folder, starts a sandbox
 * server for it and returns its address once it answers. The apps share one parent folder, which
 * removeBesides deletes whole, so that call belongs after the last visit.
 */
const { cpSync, mkdirSync, rmSync, symlinkSync, writeFileSync } = require('node:fs')
const { createServer } = require('node:net')
const { join } = require('node:path')
const { setTimeout: wait } = require('node:timers/promises')

const { exportWebApp, fail, root, start } = require('../project')

const besides = join(root, '.bench')

/** A button, and a long list behind it. */
const EMPTY_APP = `
import '@expo/metro-runtime'
import { NavigationContainer } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { configureStore } from '@reduxjs/toolkit'
import { registerRootComponent } from 'expo'
import { FlatList, Pressable, Text } from 'react-native'
import { Provider } from 'react-redux'

const store = configureStore({ reducer: () => ({}) })
const Stack = createNativeStackNavigator()
const First = ({ navigation }) => (
  <Pressable role="button" onPress={() => navigation.navigate('Second')}><Text>Ready</Text></Pressable>
)
const lines = Array.from({ length: 1000 }, (_, index) => 'Line ' + index)
const Second = () => <FlatList data={lines} renderItem={({ item }) => <Text style={{ height: 150 }}>{item}</Text>} />

registerRootComponent(() => (
  <Provider store={store}>
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen name="First" component={First} />
        <Stack.Screen name="Second" component={Second} />
      </Stack.Navigator>
    </NavigationContainer>
  </Provider>
))
`

/** As the tools build it by default, without what our own build does for the first scripts. */
function buildBeside(name, code, { hasSources = false } = {}) {
  const folder = join(besides, name)
  const output = join(folder, 'dist')
  // What an earlier run left would make the symlink below fail, as its path would exist already.
  // With force, a missing folder is no error.
  rmSync(folder, { recursive: true, force: true })
  mkdirSync(folder, { recursive: true })
  // FORM_APP imports from '@/…', which stands for src, so its build needs the sources beside it;
  // EMPTY_APP takes packages only.
  if (hasSources) cpSync(join(root, 'src'), join(folder, 'src'), { recursive: true })
  cpSync(join(root, 'tsconfig.json'), join(folder, 'tsconfig.json'))
  symlinkSync(join(root, 'node_modules'), join(folder, 'node_modules'))
  writeFileSync(join(folder, 'index.tsx'), code)
  writeFileSync(join(folder, 'app.json'), JSON.stringify({ expo: { name, slug: name } }))
  // Both apps keep the project's dependencies and differ from its manifest in the entry alone.
  const manifest = { ...require('../../package.json'), main: 'index.tsx' }
  writeFileSync(join(folder, 'package.json'), JSON.stringify(manifest))
  exportWebApp(output, { cwd: folder })
  return output
}

const findPort = () =>
  new Promise((resolve) => {
    // Port 0 lets the system pick a free one. It is handed on only after closing, since the
    // sandbox must listen on it next.
    const server = createServer().listen(0, '127.0.0.1', () => {
      const { port } = server.address()
      server.close(() => resolve(port))
    })
  })

async function serve(folder) {
  const port = await findPort()
  const server = start('node', ['sandbox/server.ts'], {
    stdio: ['ignore', 'ignore', 'inherit'],
    env: { PORT: String(port), HOST: '127.0.0.1', WEB_APP: folder },
  })
  // The child alone no longer keeps this process running; the exit handler then ends it.
  server.unref()
  process.on('exit', () => server.kill())
  const address = `http://127.0.0.1:${port}`
  // A refused connection rejects and counts as "not yet"; an answer with any status ends the loop.
  while (!(await fetch(address).catch(() => undefined))) {
    if (server.exitCode !== null) fail('The sandbox could not be started.')
    await wait(100)
  }
  return address
}

/** Leaves nothing behind of the apps that were built for a while. */
const removeBesides = () => rmSync(besides, { recursive: true, force: true })

module.exports = { buildBeside, EMPTY_APP, removeBesides, serve }
