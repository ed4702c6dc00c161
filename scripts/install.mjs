// Installs missing packages, for the commands of package.json that start with a package.
import { installPackages } from "./lib/packages.mjs";
import { endOnSignal } from "./lib/processes.mjs";

endOnSignal();
await installPackages();
