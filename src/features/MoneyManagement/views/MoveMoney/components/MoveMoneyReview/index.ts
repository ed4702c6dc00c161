export { MoveMoneyReview } from "./MoveMoneyReview";
