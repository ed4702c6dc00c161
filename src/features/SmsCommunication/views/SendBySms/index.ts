export { SendBySmsLoader as SendBySms } from "./SendBySmsLoader";
