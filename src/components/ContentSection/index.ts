export { ContentSection, SectionHeading } from "./ContentSection";
