export {
	convertProductsToLineItems,
	getDefaultLineItems,
	type SampleLineItem,
} from "./sampleLineItems";
export { BRISKO_HQ, BRISKO_US, type SampleClient, useSampleProperty } from "./useSampleClient";
export { type SampleData, useSampleData, useSampleLineItems } from "./useSampleData";
