export { ProfileHeading } from "./ProfileHeading";
