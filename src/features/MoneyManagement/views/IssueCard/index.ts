export { IssueCardLoader as IssueCard } from "./IssueCardLoader";
