/*
 * Installs the packages if needed, finds a Chromium and hands its path to the sheet drawer.
 */
import { findOrInstallBrowser, installPackages, run } from './setup.mjs';

installPackages();
const CHROMIUM = findOrInstallBrowser();
run('npx', ['tsx', 'scripts/icons/sheets.ts', ...process.argv.slice(2)], { CHROMIUM });
