export { convertProductsToLineItems, getDefaultLineItems } from "./sampleLineItems";
export { BRISKO_HQ, BRISKO_US, useSampleProperty } from "./useSampleClient";
export { type SampleData, useSampleData, useSampleLineItems } from "./useSampleData";
