export { PlaidLaunchLoader as PlaidLaunch } from "./PlaidLaunchLoader";
