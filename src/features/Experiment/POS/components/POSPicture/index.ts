export { POSPicture } from "./POSPicture";
