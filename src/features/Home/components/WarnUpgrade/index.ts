export { WarnUpgrade } from "./WarnUpgrade";
