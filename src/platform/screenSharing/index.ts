export { Masked } from "./Masked";
export { screenSharing } from "./sharing";
