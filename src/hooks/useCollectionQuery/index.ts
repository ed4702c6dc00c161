export { useCollectionQuery } from "./useCollectionQuery";
