export { CreationOptionsMenu } from "./CreationOptionsMenu";
