import { nameIn, words } from '../names/names';
import type { ControlQuestionRecord, Locale, Names } from '../types';

const questions: readonly [name: string, text: Names][] = [
  [
    'PET',
    words(
      'What was your first pet called?',
      'Как звали вашего первого питомца?',
      'Алғашқы үй жануарыңыздың аты кім?',
      'Birinchi uy hayvoningizning ismi nima edi?',
      '您的第一只宠物叫什么名字？',
    ),
  ],
  [
    'STREET',
    words(
      'Which street did you grow up in?',
      'На какой улице вы выросли?',
      'Қай көшеде өстіңіз?',
      'Qaysi ko‘chada katta bo‘lgansiz?',
      '您在哪条街长大？',
    ),
  ],
  [
    'TEACHER',
    words(
      'Who was your favourite teacher, and what did he or she teach?',
      'Кто был вашим любимым учителем и какой предмет он вёл?',
      'Сүйікті мұғаліміңіз кім болды және қай пәннен сабақ берді?',
      'Sevimli o‘qituvchingiz kim edi va qaysi fandan dars berardi?',
      '您最喜欢的老师是谁，教哪门课？',
    ),
  ],
  [
    'BOOK',
    words(
      'Which book have you read more than once?',
      'Какую книгу вы прочли не один раз?',
      'Қай кітапты бірнеше рет оқыдыңыз?',
      'Qaysi kitobni bir necha marta o‘qigansiz?',
      '哪本书您读过不止一遍？',
    ),
  ],
];

export const controlQuestions = (locale: Locale): ControlQuestionRecord[] =>
  questions.map(([name, text], index) => ({ id: String(index + 1), name, text: nameIn(locale, text) }));
