export { SurveyThanks } from './SurveyThanks';
