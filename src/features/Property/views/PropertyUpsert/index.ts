export { PropertyUpsertLoader as PropertyUpsert } from "./PropertyUpsertLoader";
