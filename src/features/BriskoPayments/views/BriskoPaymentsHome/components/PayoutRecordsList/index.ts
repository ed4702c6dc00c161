export { PayoutRecordsListLoader as PayoutRecordsList } from "./PayoutRecordsListLoader";
