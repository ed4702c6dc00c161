export { SetUpPicture } from "./SetUpPicture";
export { SetUpStep } from "./SetUpStep";
