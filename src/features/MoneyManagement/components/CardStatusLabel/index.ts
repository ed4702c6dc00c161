export { CardStatusLabel, useCardStatusText } from "./CardStatusLabel";
