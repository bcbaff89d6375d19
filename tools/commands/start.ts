import { listTrips, startSandbox } from "../../sandbox";
import { ensureBrowserBuild } from "../lib/browserBuild";
import { appEnvironment } from "../lib/project";

const start = async () => {
  const port = Number(process.env.PORT ?? 8080);
  const staticFolder = await ensureBrowserBuild(appEnvironment());
  await startSandbox({ port, staticFolder });

  console.log(`ready at http://localhost:${port}`);
  console.log("\nTrips you can add (booking code, last name, departure date):");
  for (const trip of listTrips()) {
    console.log(`  ${trip.bookingCode}  ${trip.lastName}  ${trip.departureDate}  ${trip.about}`);
  }
};

void start();
