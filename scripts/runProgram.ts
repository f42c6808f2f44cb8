import { spawn } from 'node:child_process';
import path from 'node:path';
import { stripVTControlCharacters } from 'node:util';

export interface ProgramResult {
  succeeded: boolean;
  /** All that the program has printed, without colours. */
  output: string;
}

interface Options {
  environment?: Record<string, string>;
  /** Shows the program's output at once, and hands on what is typed. */
  isVisible?: boolean;
}

const packageCommands = path.resolve('node_modules/.bin');

/** Runs a program, or a command of an installed package, and waits until it ends. */
export const runProgram = (
  program: string,
  args: string[],
  { environment = {}, isVisible = false }: Options = {},
): Promise<ProgramResult> =>
  new Promise((resolve) => {
    const child = spawn(program, args, {
      env: { ...process.env, PATH: `${packageCommands}${path.delimiter}${process.env.PATH}`, ...environment },
      stdio: isVisible ? 'inherit' : ['ignore', 'pipe', 'pipe'],
      shell: process.platform === 'win32',
    });
    let output = '';
    const collect = (text: string) => (output += text);
    child.stdout?.setEncoding('utf8').on('data', collect);
    child.stderr?.setEncoding('utf8').on('data', collect);
    child.on('error', (error) => resolve({ succeeded: false, output: error.message }));
    child.on('close', (code) => resolve({ succeeded: code === 0, output: stripVTControlCharacters(output) }));
  });
