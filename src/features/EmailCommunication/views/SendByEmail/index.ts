export { SendByEmailLoader as SendByEmail } from "./SendByEmailLoader";
