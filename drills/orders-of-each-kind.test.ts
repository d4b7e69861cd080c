import { casesOfEachKind } from './orders/cases-of-each-kind';
import { testCases } from './orders/test-cases';

testCases(casesOfEachKind);
