import { choosePublicMap } from './choosePublicMap';
import { freePort } from './freePort';
import { runProgram } from './runProgram';

const start = async () => {
  await choosePublicMap();
  const port = await freePort(Number(process.env.PORT || 4000));
  const metroPort = await freePort(8081);
  process.argv.push('--port', String(port), '--app', `http://localhost:${metroPort}`);
  await import('../local_backend/main');

  await runProgram('expo', ['start', '--web', '--port', String(metroPort)], {
    environment: { EXPO_PUBLIC_BACKEND_URL: process.env.EXPO_PUBLIC_BACKEND_URL || `http://localhost:${port}` },
    isVisible: true,
  });
  process.kill(process.pid, 'SIGINT');
};

void start();
