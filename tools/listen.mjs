/** Runs a server of the sandbox on one port of this machine: 8080, or the variable PORT. */
const port = Number(process.env.PORT || 8080);

/** Killing npm only ends its intermediate shell, and this process would keep holding the port. */
function stopWithNpm() {
  const shell = process.ppid;
  if (process.env.npm_lifecycle_event)
    setInterval(() => process.ppid === shell || process.exit(), 500).unref();
}

/** `start` resolves with the address of what it has started on the port. */
export async function listen(start) {
  try {
    console.log(`The client runs at ${await start(port)}`);
    stopWithNpm();
  } catch (error) {
    if (error.code !== 'EADDRINUSE') throw error;
    const command = process.env.npm_lifecycle_event === 'dev' ? 'npm run dev' : 'npm start';
    console.error(`Port ${port} is taken. Name another one: PORT=${port + 1} ${command}`);
    process.exit(1);
  }
}
