import { spawn } from 'node:child_process';

/** Runs a command quietly to its end; what it said is for whoever has to explain a failure. */
export async function tool(line: string[], env: Record<string, string> = {}) {
  const [name = '', ...rest] = line;
  const child = spawn(name, rest, { env: { ...process.env, ...env }, stdio: ['ignore', 'pipe', 'pipe'] });
  let said = '';
  for (const stream of [child.stdout, child.stderr]) stream.on('data', (text) => (said += text));
  const code = await new Promise<number | null>((done) => {
    child.on('error', (error) => {
      said += error.message;
      done(1);
    });
    child.on('close', done);
  });
  return { ok: code === 0, said: said.trim() };
}
