export { useOpenSharesheet } from "./useOpenShareSheet";
