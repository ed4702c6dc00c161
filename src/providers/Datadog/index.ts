export { buildConfiguration } from "./configuration";
