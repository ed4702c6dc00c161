export { MoveMoneySelectACHSubmissionType } from "./MoveMoneySelectACHSubmissionType";
