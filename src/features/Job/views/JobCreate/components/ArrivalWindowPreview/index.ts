export { ArrivalWindowPreview } from "./ArrivalWindowPreview";
export {
	type ArrivalWindowSettings,
	useAccountArrivalWindowSettings,
} from "./useAccountArrivalWindowSettings";
