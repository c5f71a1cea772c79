// Serves the app in its simulated phone, with the sample gateway: npm start
import { installPackages } from './packages.mjs';

installPackages();
const { createServer } = await import('vite');
const server = await createServer();
try {
  await server.listen();
} catch (error) {
  console.error(`${error.message}. Another one: PORT=5174 npm start`);
  process.exit(1);
}
console.log(`The app is at ${server.resolvedUrls.local[0]}`);
