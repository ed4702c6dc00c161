export default { "features.Home.components.BusinessHealth.viewAll": "Ver todo" };
