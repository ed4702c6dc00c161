// Installs missing packages, for the commands of package.json that start with a package. Prints the PATH on which
// they find a Node.js that is new enough.

import { searchPath } from "./lib/nodeVersion.mjs";
import { installPackages } from "./lib/packages.mjs";
import { endOnSignal } from "./lib/processes.mjs";

endOnSignal();
await installPackages();
console.log(searchPath());
