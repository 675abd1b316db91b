// Prints what the first screen costs, next to the same figures for an empty app on the same packages.
const { cpSync, mkdirSync, rmSync, symlinkSync, writeFileSync } = require('node:fs')
const { join } = require('node:path')

const { findBrowser } = require('./browser')
const { build, fail, install, root, run, start, webApp } = require('./project')

const EMPTY_APP = `
import '@expo/metro-runtime'
import { NavigationContainer } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { configureStore } from '@reduxjs/toolkit'
import { registerRootComponent } from 'expo'
import { Pressable, Text } from 'react-native'
import { Provider } from 'react-redux'

const store = configureStore({ reducer: () => ({}) })
const Stack = createNativeStackNavigator()
const First = () => <Pressable role="button"><Text>Ready</Text></Pressable>

registerRootComponent(() => (
  <Provider store={store}>
    <NavigationContainer>
      <Stack.Navigator><Stack.Screen name="First" component={First} /></Stack.Navigator>
    </NavigationContainer>
  </Provider>
))
`

function buildEmptyApp() {
  const folder = join(root, '.bench')
  rmSync(folder, { recursive: true, force: true })
  mkdirSync(folder)
  for (const name of ['package.json', 'tsconfig.json']) cpSync(join(root, name), join(folder, name))
  symlinkSync(join(root, 'node_modules'), join(folder, 'node_modules'))
  writeFileSync(join(folder, 'index.tsx'), EMPTY_APP)
  writeFileSync(join(folder, 'app.json'), JSON.stringify({ expo: { name: 'empty', slug: 'empty' } }))
  const manifest = require(join(folder, 'package.json'))
  writeFileSync(join(folder, 'package.json'), JSON.stringify({ ...manifest, main: 'index.tsx' }))
  run('expo', ['export', '--platform', 'web', '--output-dir', 'dist'], {
    cwd: folder,
    stdio: ['ignore', 'ignore', 'inherit'],
    env: { CI: '1' },
  })
  return join(folder, 'dist')
}

async function measure(browser, folder, port) {
  const server = start('node', ['sandbox/server.ts'], {
    stdio: 'ignore',
    env: { PORT: String(port), WEB_APP: folder },
  })
  const address = `http://127.0.0.1:${port}`
  try {
    for (let tries = 0; tries < 50; tries++) {
      if (
        await fetch(`${address}/sandbox`)
          .then((answer) => answer.ok)
          .catch(() => false)
      )
        break
      await new Promise((resolve) => setTimeout(resolve, 100))
    }
    const context = await browser.newContext({ viewport: { width: 390, height: 844 }, hasTouch: true })
    const page = await context.newPage()
    await page.addInitScript(() => {
      window.writtenBytes = 0
      const write = Storage.prototype.setItem
      Storage.prototype.setItem = function (key, value) {
        window.writtenBytes += key.length + value.length
        write.call(this, key, value)
      }
    })
    const devtools = await context.newCDPSession(page)
    await devtools.send('Emulation.setCPUThrottlingRate', { rate: 4 })
    await devtools.send('Network.enable')
    const scripts = new Set()
    let script = 0
    devtools.on(
      'Network.responseReceived',
      ({ requestId, type }) => type === 'Script' && scripts.add(requestId),
    )
    devtools.on('Network.loadingFinished', ({ requestId, encodedDataLength }) => {
      if (scripts.has(requestId)) script += encodedDataLength
    })
    const begin = Date.now()
    await page.goto(address)
    await page.getByRole('button').first().click({ trial: true })
    const ready = Date.now() - begin
    const downloaded = script
    await page.waitForTimeout(2000)
    const { usedSize } = await devtools.send('Runtime.getHeapUsage')

    // One flag: the language, on the first screen that offers it.
    let written
    const language = page.getByRole('button', { name: /Languages|Ngôn ngữ/ })
    if (await language.count()) {
      await language.first().click()
      await page.evaluate(() => (window.writtenBytes = 0))
      await page.getByText('EN', { exact: true }).last().click()
      await page.waitForTimeout(1000)
      written = await page.evaluate(() => window.writtenBytes)
    }
    await context.close()
    return { downloaded, ready, usedSize, written }
  } finally {
    server.kill()
  }
}

async function main() {
  install()
  build()
  const executablePath = findBrowser()
  if (!executablePath) fail('No Chromium found: install it, or name the program in CHROMIUM, then try again.')
  const empty = buildEmptyApp()
  const { chromium } = require('@playwright/test')
  const browser = await chromium.launch({ executablePath })
  const port = Number(process.env.PORT ?? 3300)
  const ours = await measure(browser, webApp, port)
  const bare = await measure(browser, empty, port + 1)
  await browser.close()
  rmSync(join(root, '.bench'), { recursive: true, force: true })

  const row = (name, unit, value, other) => {
    const ratio = other ? `${(value / other).toFixed(2)} ×` : ''
    console.log(
      `${name.padEnd(44)}${`${value} ${unit}`.padStart(12)}${(other ? `${other} ${unit}` : '').padStart(12)}${ratio.padStart(10)}`,
    )
  }
  const kB = (bytes) => Math.round(bytes / 1000)
  console.log(`${''.padEnd(44)}${'the app'.padStart(12)}${'empty app'.padStart(12)}`)
  row('script until the first screen (gzipped)', 'kB', kB(ours.downloaded), kB(bare.downloaded))
  row('time until the first screen can be used', 'ms', ours.ready, bare.ready)
  row('memory', 'MB', Math.round(ours.usedSize / 1e6), Math.round(bare.usedSize / 1e6))
  if (ours.written !== undefined) row('written to storage when one flag changes', 'B', ours.written)
}

main().catch((error) => fail(String(error)))
