export { CardActions } from "./CardActions";
