export { decodedId, encodedId } from "./encodedId";
