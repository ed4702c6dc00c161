export { getBannerErrors } from "@/components/Form";
