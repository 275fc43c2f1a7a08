export { CountrySelector } from './CountrySelector';
