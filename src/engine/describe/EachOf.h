#pragma once

// DESCRIBE_EACH(ENTRY, Record, A, B) becomes ENTRY(Record, A) ENTRY(Record, B): the preprocessor's way to
// loop, for up to 256 names.
#define DESCRIBE_EACH(Entry, Record_, ...) \
  __VA_OPT__(DESCRIBE_AGAIN(DESCRIBE_STEP(Entry, Record_, __VA_ARGS__)))
#define DESCRIBE_STEP(Entry, Record_, First, ...) \
  Entry(Record_, First) __VA_OPT__(DESCRIBE_NEXT DESCRIBE_PARENTHESES(Entry, Record_, __VA_ARGS__))
#define DESCRIBE_NEXT() DESCRIBE_STEP
#define DESCRIBE_PARENTHESES ()

#define DESCRIBE_AGAIN(...) DESCRIBE_64(DESCRIBE_64(DESCRIBE_64(DESCRIBE_64(__VA_ARGS__))))
#define DESCRIBE_64(...) DESCRIBE_16(DESCRIBE_16(DESCRIBE_16(DESCRIBE_16(__VA_ARGS__))))
#define DESCRIBE_16(...) DESCRIBE_4(DESCRIBE_4(DESCRIBE_4(DESCRIBE_4(__VA_ARGS__))))
#define DESCRIBE_4(...) __VA_ARGS__
